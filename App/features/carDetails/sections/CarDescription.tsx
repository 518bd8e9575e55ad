/*
 * Shows a car's description, folded to three lines when it is longer. The text is first laid out
 * at full length so that its height can be stored, then laid out again with the line limit. A
 * lower second height proves that lines were lost, and only then does the button to unfold the
 * text appear.
 */
import { AppText } from 'App/ui/AppText';
import { Tappable } from 'App/ui/Tappable';
import { useRef, useState } from 'react';
import { LayoutAnimation, type LayoutChangeEvent, View } from 'react-native';
import { CarDetailsStyles } from '../CarDetailsStyles';
import { Section } from './Section';

const LINES = 3;
const DURATION = 300;

/** What the host says of the car: the first lines, and the rest on demand. */
export function CarDescription({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  const { isCut, isMeasured, onLayout } = useCut();
  const toggle = () => {
    // Must come before the state change, since it animates the next layout only.
    LayoutAnimation.configureNext({ duration: DURATION, update: { type: 'easeInEaseOut' } });
    setOpen(!isOpen);
  };
  return (
    <Section title="description_title">
      <View onLayout={onLayout}>
        <AppText numberOfLines={isMeasured && !isOpen ? LINES : undefined}>{text}</AppText>
      </View>
      {isCut && (
        <Tappable
          reach={14}
          aria-expanded={isOpen}
          onPress={toggle}
          style={CarDetailsStyles.viewMoreContainer}
        >
          <AppText
            tKey={isOpen ? 'car_detail_read_less' : 'car_detail_read_more'}
            caption
            bold
            primaryColor
          />
        </Tappable>
      )}
    </Section>
  );
}

/** Whether the text loses lines when it is cut: it is laid out whole first. */
function useCut() {
  // Height of the unfolded text, kept in a ref because storing it needs no render of its own.
  const whole = useRef<number>(undefined);
  const [isMeasured, setMeasured] = useState(false);
  const [isCut, setCut] = useState(false);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // The first layout has no line limit yet. A text of two lines keeps its height under the
    // limit, so the cut is never noted.
    if (whole.current === undefined) {
      whole.current = height;
      setMeasured(true);
    } else if (height < whole.current) setCut(true);
  };
  return { isCut, isMeasured, onLayout };
}
