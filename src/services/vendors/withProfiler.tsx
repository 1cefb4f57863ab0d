/*
 * Wraps a component in a class whose lifecycle methods time it and hand the spans to traceSpan.
 * The constructor and shouldComponentUpdate note when work starts, and the mount and update hooks
 * that React calls afterwards close the span. When tracing is off the component comes back
 * unwrapped.
 */
import { Component as ReactComponent, type ComponentType } from 'react';
import { isTracingEnabled, SpanType, traceSpan } from './tracing';

export interface ProfilerOptions {
  name?: string;
  disabled?: boolean;
  includeUpdates?: boolean;
  includeUnmount?: boolean;
}

/**
 * Compares by identity, so an inline function or object made anew at each render counts as a
 * change.
 */
const isChanged = <Props extends object>(previous: Props, current: Props) =>
  (Object.keys(previous) as (keyof Props)[]).some((key) => previous[key] !== current[key]);

/** Measures how long a component takes to show, to change and to go. */
export function withProfiler<Props extends object>(
  Component: ComponentType<Props>,
  { name, disabled = false, includeUpdates = true, includeUnmount = true }: ProfilerOptions,
): ComponentType<Props> {
  if (!isTracingEnabled) return Component;
  // With || an empty name also falls through to the next candidate.
  const shownName = name || Component.displayName || Component.name || 'unknown';
  const trace = (type: SpanType, start: number) =>
    void traceSpan(`${type}(${shownName})`, type, {}, start, Date.now());

  class Profiler extends ReactComponent<Props> {
    static displayName = `profiler(${shownName})`;
    /**
     * Set during construction, before the first render, so the mount span includes the rendering
     * of the children.
     */
    private readonly createdAt = Date.now();
    private updateStartedAt = this.createdAt;

    override componentDidMount() {
      if (!disabled) trace(SpanType.REACT_MOUNT, this.createdAt);
    }
    override shouldComponentUpdate() {
      // Serves only to note the start; returning true leaves the component's rendering as it would
      // be without the wrapper.
      this.updateStartedAt = Date.now();
      return true;
    }
    override componentDidUpdate(previous: Props) {
      if (!disabled && includeUpdates && isChanged(previous, this.props))
        trace(SpanType.REACT_UPDATE, this.updateStartedAt);
    }
    override componentWillUnmount() {
      if (includeUnmount) trace(SpanType.REACT_UNMOUNT, Date.now());
    }
    override render() {
      return <Component {...this.props} />;
    }
  }
  // displayName comes last, or the one copied from the component would replace profiler(...).
  return Object.assign(Profiler, { ...Component, displayName: Profiler.displayName });
}
