import type { ReactNode } from "react";
import { SwipeRow } from "../../../components/list/SwipeRow";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { inks } from "../../../core/theme";

interface RemovableRowProps {
  name: string;
  lines: (string | undefined)[];
  /** Called with a function that brings the row back, if the user has swept it away. */
  onDelete: (close?: () => void) => void;
  /** The menu with the pupil's status. */
  children: ReactNode;
}

/** A pupil whom the user can remove from the list, by sweeping the row to the left or with the bin. */
export const RemovableRow = ({ name, lines, onDelete, children }: RemovableRowProps) => (
  <SwipeRow onOpen={onDelete}>
    <Row
      title={name}
      lines={lines}
      lineColor="greyDark"
      right={
        <>
          {children}
          <Icons.Feather
            name="trash-2"
            size={18}
            color={inks.greyText}
            label={`Hapus ${name}`}
            onPress={() => onDelete()}
          />
        </>
      }
    />
  </SwipeRow>
);
