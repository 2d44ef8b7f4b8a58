import { Component, type ReactNode } from "react";
import { Failed } from "./Failed";

interface BoundaryProps {
  /** A function is called inside the boundary, so that its errors are caught, too. */
  children: ReactNode | (() => ReactNode);
  /** The data that the children show. When it changes after an error, the children are drawn again. */
  of?: unknown;
  /** Drawn in place of the children after an error. By default it is a message with a button to try again. */
  instead?: (retry: () => void) => ReactNode;
}

const brokenPage = (retry: () => void) => <Failed text="Halaman ini mengalami gangguan." onRetry={retry} />;

const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();

/** Catches the errors of a screen, a section or a row, so that everything around it stays. React logs them. */
export class Boundary extends Component<BoundaryProps, { broken: boolean; of?: unknown }> {
  override state = { broken: false, of: this.props.of };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  static getDerivedStateFromProps({ of }: BoundaryProps, state: { of?: unknown }) {
    return of === state.of ? null : { broken: false, of };
  }

  override render() {
    const { children, instead = brokenPage } = this.props;
    if (this.state.broken) return instead(() => this.setState({ broken: false }));
    return typeof children === "function" ? <Drawn draw={children} /> : children;
  }
}
