import { Component, type ReactNode } from "react";

import { describeError } from "@/api/errors";
import { i18n } from "@/i18n";
import { crashReporter } from "@/platform/crashReporter";
import { DescriptionText } from "@/ui/text/texts";

interface Props {
  /** The name identifies this boundary in a crash report. */
  name: string;
  /** This replaces the broken view. The default is a short apology; `null` shows nothing. */
  fallback?: ReactNode;
  children: ReactNode;
}

interface State {
  failed: boolean;
}

const failedBoundaries = new Set<ErrorBoundary>();

/** Lets every view that has failed try again. `app/` calls this when new data has come from the cloud. */
export function retryFailedViews(): void {
  for (const boundary of failedBoundaries) boundary.retry();
}

/**
 * A failure while rendering blanks only the views inside this boundary, which tries again when it gets new
 * children.
 */
export class ErrorBoundary extends Component<Props, State> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  retry() {
    failedBoundaries.delete(this);
    this.setState({ failed: false });
  }

  override componentDidCatch(error: Error) {
    failedBoundaries.add(this);
    crashReporter.captureMessage(`ErrorBoundary ${this.props.name}: ${describeError(error)}`);
    crashReporter.captureException(error);
  }

  override componentDidUpdate(before: Props, was: State) {
    if (was.failed && this.state.failed && before.children !== this.props.children) this.retry();
  }

  override componentWillUnmount() {
    failedBoundaries.delete(this);
  }

  override render() {
    const { children, fallback = <Apology /> } = this.props;
    return this.state.failed ? fallback : children;
  }
}

const Apology = () => (
  <DescriptionText style={{ padding: 16, textAlign: "center" }} tone="secondary">
    {i18n.t("This can't be shown right now.")}
  </DescriptionText>
);
