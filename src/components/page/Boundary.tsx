import { Component, type ReactNode } from "react";
import { Failed } from "./Failed";

interface BoundaryProps {
  /** A function is called inside, so that what it breaks on is held here, too. */
  children: ReactNode | (() => ReactNode);
  /** What the children show; anything else in its place is tried anew. */
  of?: unknown;
  /** In place of what broke; a page says so and offers another try. */
  instead?: (retry: () => void) => ReactNode;
}

const brokenPage = (retry: () => void) => <Failed text="Halaman ini mengalami gangguan." onRetry={retry} />;

const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();

/** What breaks takes only itself down, be it a screen, a section or a row: everything around it stays. React logs why. */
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
