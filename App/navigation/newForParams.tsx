import { useState } from 'react';
import type { Screen } from './lazyScreen';

interface Props {
  route?: { params?: object };
}

/** For a screen that reads its parameters only when it is created: opened with new ones, it is created anew. */
export function newForParams<Params>(Screen: Screen<Params>): Screen<Params> {
  return function NewForParams(props: Props) {
    const params = props.route?.params;
    const [opened, setOpened] = useState({ params, times: 0 });
    if (params !== opened.params) setOpened({ params, times: opened.times + 1 });
    return <Screen key={opened.times} {...props} />;
  };
}
