import type { ReactNode } from "react";
import { SwipeRow } from "../../../components/list/SwipeRow";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { inks } from "../../../core/theme";

interface RemovableRowProps {
  name: string;
  lines: (string | undefined)[];
  /** Gets what brings a row back that was swept away. */
  onDelete: (close?: () => void) => void;
  /** How the pupil is marked. */
  children: ReactNode;
}

/** A pupil in a list that they can be taken off, with a sweep to the left or with the sign. */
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
