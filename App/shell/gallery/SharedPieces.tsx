/*
 * Shows the larger shared controls with sample data, each under its name. The sliders, the date
 * wheel, the pager and the photo viewer take their value from state in SharedPieces and hand
 * changes back to its setters, so nothing outlives the component. Handlers that return undefined
 * just fill the prop. The header page is opened as a route of its own, so the navigator around
 * this needs one named PhotoHeader.
 */
import { sample } from 'App/base/translations/sample';
import { TimeSliderStyles } from 'App/domain/period/TimeSliderStyles';
import { Button } from 'App/ui/buttons/Button';
import { DateWheel } from 'App/ui/dates/DateWheel';
import { MonthCalendar } from 'App/ui/dates/MonthCalendar';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { Slider } from 'App/ui/forms/Slider';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { SlidePager } from 'App/ui/pages/SlidePager';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { AppText } from 'App/ui/text/AppText';
import { Countdown } from 'App/ui/text/Countdown';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Named, Section } from './Section';

/**
 * Shared by the first and the last day of the range; each adds round corners on its outer side.
 */
const ends = { backgroundColor: '#4A4397' };
/**
 * Keys are days as YYYY-MM-DD. The 10th to the 12th make one band: round on the left, paler and
 * square in the middle, round on the right. The 17th carries a dot and the 20th is disabled. All
 * lie in the month of the calendar's current day and after its minDate, the 4th.
 */
const MARKS = {
  '2026-03-10': {
    selected: true,
    customStyles: {
      container: { ...ends, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
      text: { color: Colors.snow },
    },
  },
  '2026-03-11': { customStyles: { container: { backgroundColor: '#F5F0FF' } } },
  '2026-03-12': {
    selected: true,
    customStyles: {
      container: { ...ends, borderTopRightRadius: 8, borderBottomRightRadius: 8 },
      text: { color: Colors.snow },
    },
  },
  '2026-03-17': { marked: true, dotColor: '#54BDBD' },
  '2026-03-20': { disabled: true },
};
const CARS = ['hatchback-D94F4F-frontLeft-house', 'sedan-F4F4F7-frontLeft-street'].map(
  (name) => `/picture/car/${name}.svg`,
);
/**
 * A step is half an hour counted from midnight: 24 gives 12:00 and 25 gives 12:30. The slider
 * below runs from 12 to 47, so from 06:00 to 23:30.
 */
const clock = (step: number) => `${String(Math.floor(step / 2)).padStart(2, '0')}:${step % 2 ? '30' : '00'}`;

/** Larger controls, each used by several areas. */
export function SharedPieces() {
  // Two entries for the slider with two values; the time below has a single entry, 24, which
  // starts it at 12:00.
  const [prices, setPrices] = useState([200, 900]);
  const [time, setTime] = useState([24]);
  // Lies between the wheel's earliest and latest day, 1930-01-01 and 2008-12-31.
  const [born, setBorn] = useState('1998-05-10');
  // The button sets 1 - page, which turns 0 into 1 and 1 into 0. That fits two slides; a third
  // would not be reached by it.
  const [page, setPage] = useState(0);
  // Undefined while no photo is open. 0 is the first photo, so a plain test for truth would take
  // that one for closed.
  const [photo, setPhoto] = useState<number>();
  // Typed by hand to take any name, so the compiler won't notice when the route PhotoHeader is
  // renamed.
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  return (
    <Section name="Shared pieces">
      <Named name="Countdown">
        <Countdown seconds={1800} />
      </Named>
      <Named name="OptionCard">
        <OptionCard title="select_promo_code" onPress={() => undefined} />
        <OptionCard
          title={sample('Promo code')}
          subtitle={sample('RAYA')}
          customIcon={Images.tick}
          customStyles={{ borderColor: Colors.green }}
        />
        <OptionCard
          title={sample('Alamat pengantaran mobil di luar jam kerja pemiliknya')}
          subtitle={sample(
            'Jalan Jenderal Sudirman Kavling 52-53, Senayan, Kebayoran Baru, Kota Jakarta Selatan, Daerah Khusus Ibukota Jakarta 12190',
          )}
          onPress={() => undefined}
        />
        <OptionCard
          disabled
          title={sample('Weekly price')}
          subtitle={sample("You won't be able to use promo with this offer")}
        />
      </Named>
      <Named name="MenuRow">
        <MenuRow title={sample('FAQ')} icon={Images.rightAngleGray} onPress={() => undefined} />
        <MenuRow
          title={sample('Laporkan masalah pada mobil atau pemiliknya')}
          subTitle={sample('Kami menjawab dalam satu hari kerja')}
          sideIcon={Images.hint}
          icon={Images.report}
          titleStyle={{ color: Colors.error }}
          onPress={() => undefined}
        />
      </Named>
      <Named name="Slider, two values">
        <Slider
          minimumValue={0}
          maximumValue={1500}
          step={50}
          values={prices}
          onChange={setPrices}
          labels={['From', 'To']}
        />
        <AppText>{prices.map((price) => formatPrice(price, 'myr')).join(' – ')}</AppText>
      </Named>
      <Named name="Slider, its value on the thumb">
        <Slider
          minimumValue={12}
          maximumValue={47}
          values={time}
          onChange={setTime}
          labels={['Pick-up']}
          spoken={clock}
          thumbWidth={80}
          thumb={(step) => (
            <View style={TimeSliderStyles.thumbStyle}>
              <AppText style={TimeSliderStyles.thumbTextStyle}>{clock(step)}</AppText>
            </View>
          )}
        />
      </Named>
      <Named name="MonthCalendar">
        <MonthCalendar
          current="2026-03-10"
          minDate="2026-03-04"
          markedDates={MARKS}
          onDayPress={() => undefined}
        />
      </Named>
      <Named name="DateWheel">
        <DateWheel value={born} earliest="1930-01-01" latest="2008-12-31" onChange={setBorn} />
      </Named>
      <Named name="SlidePager">
        <SlidePager index={page} onIndexChanged={setPage}>
          {['One', 'Two'].map((text) => (
            <AppText key={text}>{text}</AppText>
          ))}
        </SlidePager>
        <Button small title={sample('Next')} onPress={() => setPage(1 - page)} />
      </Named>
      <Named name="PhotoHeaderPage">
        <Button small title={sample('A page')} onPress={() => navigation.navigate('PhotoHeader')} />
      </Named>
      <Named name="PhotoViewer">
        <View>
          <Button small title={sample('Photos')} onPress={() => setPhoto(0)} />
        </View>
        <PhotoViewer photos={CARS} start={photo} onClose={() => setPhoto(undefined)} />
      </Named>
    </Section>
  );
}
