import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import { storage } from "../device/storage";

/**
 * How the phone keeps a copy of a read's last reply, also when the application is closed. The copy stays when the user
 * signs out. So only data that is the same for all users may be kept.
 */
export interface Kept<Data = unknown> {
  /** The copy's name in the phone's storage. */
  key: string;
  /** What the data is about, such as an institution or a place. */
  about?: unknown;
  /** Whether a copy about this may be shown. By default only a copy about the same thing as the read is shown. */
  fits?: (about: unknown) => boolean;
  /** Gives the part of the reply that screens read, so that the copy takes less room. */
  trim?: (data: Data) => unknown;
}

interface Copy<Data> {
  data: Data;
  /** When the reply came. */
  at: number;
  about?: unknown;
}

export async function readCopy<Data>(kept: Kept<Data>): Promise<Copy<Data> | undefined> {
  const { key, fits = (about) => about === kept.about } = kept;
  const copy: Copy<Data> | null = await storage
    .getItem(key)
    .then((text) => (text ? JSON.parse(text) : null))
    .catch(() => null);
  return copy?.data && fits(copy.about) ? copy : undefined;
}

/** A full phone can't keep the copy. That does no harm: the next start loads the data again. */
export async function writeCopy<Data>({ key, about, trim = (all) => all }: Kept<Data>, data: Data): Promise<void> {
  try {
    await storage.setItem(key, JSON.stringify({ data: trim(data), at: Date.now(), about }));
  } catch (error) {
    console.warn(`[copies] ${key}`, error);
  }
}

/**
 * Puts the copy that the phone has kept into the cache, unless a reply is there already. Gives true while it still
 * looks for the copy.
 */
export function useCopy(queryKey: QueryKey, kept?: Kept): boolean {
  const client = useQueryClient();
  const id = kept && JSON.stringify(queryKey);
  const [looked, setLooked] = useState<string>();
  const latest = useRef({ queryKey, kept });
  latest.current = { queryKey, kept };
  useEffect(() => {
    const { queryKey, kept } = latest.current;
    if (!kept) return;
    let there = true;
    readCopy(kept).then((copy) => {
      if (!there) return;
      if (copy && !client.getQueryData(queryKey))
        client.setQueryData(queryKey, { data: copy.data }, { updatedAt: copy.at });
      setLooked(id);
    });
    return () => {
      there = false;
    };
  }, [client, id]);
  return looked !== id;
}
