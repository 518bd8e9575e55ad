/*
 * Draws the tab bar with the phone version of tap handling and checks that a tap too soon after a
 * page change does nothing. Links, press areas and the tab buttons all report to one mock, so the
 * same steps serve each case. Time is set by hand, and only the gap between taps decides the
 * outcome.
 */
import { sample } from 'App/base/translations/sample';
import { ignoreQuickTap, TapArea } from 'App/platform/taps';
import { PressArea } from 'App/ui/buttons/PressArea';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useEffect } from 'react';
import { Tabs } from './Tabs';

jest.mock('App/platform/taps', () => jest.requireActual('App/platform/taps/index.native'));

const pressed = jest.fn();

const HomePage = () => (
  <>
    <AppText onPress={pressed}>a link</AppText>
    <PressArea onPress={pressed}>
      <AppText>a photo</AppText>
    </PressArea>
  </>
);

function TripsPage() {
  // Opening the tab counts as a press, because the page is first mounted then. "void" keeps the
  // mock's result from React, which would take it for a cleanup function.
  useEffect(() => void pressed(), []);
  return null;
}

const icons = { icon: Images.plus, iconInView: Images.plus };
const tabs = {
  HomePage: { screen: HomePage, label: sample('home'), ...icons },
  TripsPage: { screen: TripsPage, label: sample('trips'), ...icons },
};

/** In jsdom all taps are at the same place. */
test.each(['a link', 'a photo', 'Trips'])(
  'on phones, a double tap that leads back to a page does not press what lies there: %s',
  async (name) => {
    // The mock is shared by the three cases, so its count has to start from zero.
    pressed.mockClear();
    const clock = jest.spyOn(performance, 'now');
    const timeStamp = jest.spyOn(Event.prototype, 'timeStamp', 'get');
    const tap = (text: string, at: number) => {
      clock.mockReturnValue(at);
      timeStamp.mockReturnValue(at);
      return userEvent.click(screen.getByText(text));
    };
    render(
      <TapArea>
        <NavigationContainer>
          <Tabs tabs={tabs} />
        </NavigationContainer>
      </TapArea>,
    );
    await tap('Home', 1000);
    // Stands for a first tap that has just led back to this page. The tap at 1200 comes 200 ms
    // later and is swallowed; the one at 2000 gets through.
    ignoreQuickTap();
    await tap(name, 1200);
    expect(pressed).not.toHaveBeenCalled();
    await tap(name, 2000);
    expect(pressed).toHaveBeenCalledTimes(1);
  },
);
