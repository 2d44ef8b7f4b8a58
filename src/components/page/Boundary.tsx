import { Component, type ReactNode } from "react";
import { Failed } from "./Failed";

/** A screen that breaks takes only itself down: the way back and everything around it stay. */
export class Boundary extends Component<{ children: ReactNode }, { broken: boolean }> {
  override state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override render() {
    if (!this.state.broken) return this.props.children;
    return <Failed text="Halaman ini mengalami gangguan." onRetry={() => this.setState({ broken: false })} />;
  }
}
