import { addOtherScreens } from 'App/base/translations/shippedTables';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Component, type ComponentType } from 'react';
import { MissingCode } from './ScreenBoundary';

/** One row of a route table. */
export interface Route {
  screen: ComponentType & { loadAhead?: () => void };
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

type Code = () => Promise<{ default: ComponentType }>;

async function loadWhole(load: Code): Promise<ComponentType> {
  try {
    const [code] = await Promise.all([load(), addOtherScreens()]);
    return code.default;
  } catch (error) {
    throw new MissingCode('The screen did not load', { cause: error });
  }
}

/** `loadAhead` is for where the line may be gone by the time the screen is opened. */
type LazyScreen<Params> = Screen<Params> & { loadAhead: () => void };

interface Opening {
  Screen?: ComponentType;
  failure?: unknown;
}

/**
 * A screen whose code is fetched when it is first opened, and again when the boundary around it tries anew. From then
 * on it opens at once. `Suspense` would keep its spinner for 300 ms, however soon the code is there.
 */
export function lazyScreen<Params extends AnyParams = AnyParams>(
  load: NoInfer<Load<Params>>,
): LazyScreen<Params> {
  let loaded: ComponentType | undefined;
  const loadScreen = async () => {
    loaded = await loadWhole(load as Code);
    return loaded;
  };

  return class LazyScreen extends Component<object, Opening> {
    // A failure shows, and can be mended, when the screen is opened.
    static loadAhead = () => void loadScreen().catch(() => undefined);

    override state: Opening = { Screen: loaded };

    override componentDidMount() {
      if (this.state.Screen) return;
      loadScreen().then(
        (Screen) => this.setState({ Screen }),
        (failure) => this.setState({ failure }),
      );
    }

    override render() {
      const { Screen, failure } = this.state;
      if (failure) throw failure;
      return Screen ? <Screen {...this.props} /> : <LoadingIndicator />;
    }
  };
}
