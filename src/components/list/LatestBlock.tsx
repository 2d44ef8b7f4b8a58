import type { ReactNode } from "react";
import { type QueryOptions, useList } from "../../core/queries";
import type { Listed } from "../../core/reads";
import type { Call } from "../../core/request";
import { Box } from "../../core/theme";
import { FeatureTitle } from "../page/FeatureTitle";
import { Loaded } from "../page/Loaded";
import { EmptyState } from "./FlatList";
import { Rows } from "./Rows";

interface LatestBlockProps<Item> {
  title: string;
  /** The text of the link to the whole list. */
  linkText?: string;
  onAll: () => void;
  query: Call<Listed<Item>> & QueryOptions<Item[]>;
  renderItem: (item: Item) => ReactNode;
  /** How many rows are shown at most. By default all are. */
  most?: number;
  /** Shown if there are no rows. By default nothing is. */
  emptyMessage?: string;
}

/** A section with the latest rows of a list, and a link to the page that has the whole list. */
export function LatestBlock<Item extends { id: number | string }>({ title, ...props }: LatestBlockProps<Item>) {
  const { linkText = "Lihat semua", onAll, query, renderItem, most, emptyMessage } = props;
  const read = useList(query);
  return (
    <Box>
      <FeatureTitle title={title} rightText={linkText} onPress={onAll} />
      <Loaded<Item[]> read={read}>
        {(rows) =>
          rows.length ? (
            <Box gap="s">
              <Rows of={rows.slice(0, most)}>{renderItem}</Rows>
            </Box>
          ) : (
            emptyMessage && <EmptyState emptyMessage={emptyMessage} />
          )
        }
      </Loaded>
    </Box>
  );
}
