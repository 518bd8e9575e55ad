import { loadOnce } from 'App/base/loadOnce';
import { addOtherScreens } from 'App/base/translations/shippedTables';
import { ignoreQuickTap } from 'App/platform/taps';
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

/** For screens that draw their own header. */
export const noHeader: NativeStackNavigationOptions = { headerShown: false };
/** The navigator draws the header, and the screen fills it with `navigation.setOptions`. */
export const emptyHeader: NativeStackNavigationOptions = { headerShown: true, title: '' };

/** What a screen is given: `params` are those of `openRoute`. */
export interface ScreenProps<Params> {
  route: { params: Params };
}

/** For screens that don't say which parameters they take. */
export type AnyParams = object | undefined;

/** `takes` never exists. By it the compiler knows which parameters `openRoute` needs for the screen. */
export type Screen<Params> = ComponentType & { takes?: (params: Params) => void };

// Screens may call `openRoute`, whose types come from here. "void" and `NoInfer` keep the compiler out of that circle.
type Load<Params> = () => Promise<{ default: (props: ScreenProps<Params>) => void }>;

type Code = () => Promise<{ default: ComponentType }>;

async function loadCode(load: Code): Promise<ComponentType> {
  try {
    return (await load()).default;
  } catch (error) {
    throw new MissingCode('The screen did not load', { cause: error });
  }
}

/** `loadAhead` loads the code before the screen is opened, for places where there may be no connection by then. */
type LazyScreen<Params> = Screen<Params> & { loadAhead: () => void };

interface Props {
  route?: { params?: object };
}

interface Opening {
  Screen?: ComponentType;
  failure?: unknown;
  params: object | undefined;
  /** Counts the parameters that the screen has been given one after the other. */
  visit: number;
}

/**
 * A screen whose code is loaded when it is first opened. If that fails, the boundary around it offers to try again.
 * React's own way, `lazy` with `Suspense`, would show its spinner for at least 300 ms.
 *
 * A tab that is given other parameters is a new screen: what was chosen for the last ones does not fit them.
 */
export function lazyScreen<Params extends AnyParams = AnyParams>(
  load: NoInfer<Load<Params>>,
): LazyScreen<Params> {
  return lazyPart(async () => {
    const [code] = await Promise.all([(load as Code)(), addOtherScreens()]);
    return code;
  });
}

/** As `lazyScreen`, without a wait for texts: for what says nothing but the texts of the first page. */
export function lazyPart(load: Code): LazyScreen<AnyParams> {
  let loaded: ComponentType | undefined;
  const loadScreen = loadOnce(async () => {
    loaded = await loadCode(load);
    return loaded;
  });

  return class LazyScreen extends Component<Props, Opening> {
    // A failure does not matter here: opening the screen tries again, and says so if that fails, too.
    static loadAhead = () => void loadScreen().catch(() => undefined);

    static getDerivedStateFromProps({ route }: Props, { params, visit }: Opening) {
      return route?.params === params ? null : { params: route?.params, visit: visit + 1 };
    }

    override state: Opening = { Screen: loaded, params: this.props.route?.params, visit: 0 };

    override componentDidMount() {
      if (this.state.Screen) return;
      loadScreen().then(
        (Screen) => {
          ignoreQuickTap();
          this.setState({ Screen });
        },
        (failure) => this.setState({ failure }),
      );
    }

    override render() {
      const { Screen, failure, visit } = this.state;
      if (failure) throw failure;
      return Screen ? <Screen key={visit} {...this.props} /> : <LoadingIndicator />;
    }
  };
}
