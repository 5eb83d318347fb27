import { Component, type ReactNode } from "react";

import { crashReporter } from "@/platform/crashReporter";

interface Props {
  /** Names the place in the report. */
  name: string;
  /** What stands there instead; nothing when absent. */
  fallback?: ReactNode;
  children: ReactNode;
}

/** Keeps a failure while drawing from blanking more than its own place. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error) {
    crashReporter.captureMessage(`ErrorBoundary ${this.props.name}: ${error.message}`);
    crashReporter.captureException(error);
  }

  override render() {
    return this.state.failed ? (this.props.fallback ?? null) : this.props.children;
  }
}
