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
  /** Of the link to the whole list. */
  linkText?: string;
  onAll: () => void;
  query: Call<Listed<Item>> & QueryOptions<Item[]>;
  renderItem: (item: Item) => ReactNode;
  /** How many rows are shown, where the query gives more. */
  most?: number;
  /** Without it nothing stands in the place of the rows. */
  emptyMessage?: string;
}

/** A section of a page with the latest rows of a list that has a page of its own. */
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
