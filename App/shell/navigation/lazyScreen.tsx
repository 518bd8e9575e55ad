import { LoadFailure } from 'App/ui/LoadFailure';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Component, type ComponentType, lazy, type ReactNode, Suspense } from 'react';

/** One row of a route table. */
export interface Route {
  screen: ComponentType;
  options: NativeStackNavigationOptions;
}

export type RouteTable = Record<string, Route>;

export const noHeader: NativeStackNavigationOptions = { headerShown: false };
/** The screen sets title and buttons itself, with `navigation.setOptions`. */
export const ownHeader: NativeStackNavigationOptions = { headerShown: true, title: '' };

/** What a screen is given: `params` are those of `openRoute`. */
export interface ScreenProps<Params> {
  route: { params: Params };
}

/** Parameters that nobody has described yet. */
export type AnyParams = object | undefined;

/** `takes` is there for the compiler alone: through it `openRoute` knows the screen's parameters. */
export type Screen<Params> = ComponentType & { takes?: (params: Params) => void };

// "void" and "NoInfer" keep the compiler from looking into the screen, which may itself call `openRoute`.
type Load<Params> = () => Promise<{ default: (props: ScreenProps<Params>) => void }>;

class LoadBoundary extends Component<{ retry: () => void; children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    return this.state.failed ? <LoadFailure onRetry={this.props.retry} /> : this.props.children;
  }
}

/** A screen whose code is fetched when it is first opened. */
export function lazyScreen<Params extends AnyParams = AnyParams>(
  load: NoInfer<Load<Params>>,
): Screen<Params> {
  const code = load as () => Promise<{ default: ComponentType }>;
  return class LazyScreen extends Component<object, { screen: ComponentType; attempt: number }> {
    override state = { screen: lazy(code), attempt: 0 };

    retry = () => this.setState(({ attempt }) => ({ screen: lazy(code), attempt: attempt + 1 }));

    override render() {
      const Screen = this.state.screen;
      return (
        <LoadBoundary key={this.state.attempt} retry={this.retry}>
          <Suspense fallback={<LoadingIndicator />}>
            <Screen {...this.props} />
          </Suspense>
        </LoadBoundary>
      );
    }
  };
}
