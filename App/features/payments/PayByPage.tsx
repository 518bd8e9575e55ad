/*
 * Lays out the page on which a payment is confirmed: a header, the scrolling choices and, fixed
 * below them, the total with the PAY button. The page holds no choice of its own; the caller
 * passes the options in as children and says through `canPay` whether the button works. The list
 * reports a pressed option to its caller, who must send the new code back as `chosen` before a row
 * shows as selected. Its only state is which instructions the shared modal shows, and whether it
 * is open.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PaymentInstructionsModal } from './instructions/PaymentInstructionsModal';
import type { PaymentInstruction } from './instructions/texts';

interface PayByPageProps {
  title: TextKey;
  /**
   * While true, the children, the total and the button are not mounted, so state kept inside the
   * children is lost. A choice that has to outlast loading must live above this page.
   */
  isLoading: boolean;
  canPay: boolean;
  onPay: () => void;
  /** Above the button. */
  total?: ReactNode;
  children: ReactNode;
}

/** The page after the checkout, on which the guest chooses their e-wallet or bank and presses PAY. */
export function PayByPage({ title, isLoading, canPay, onPay, total, children }: PayByPageProps) {
  // The insets become padding of the page itself, which keeps the header clear of the status bar
  // and the button clear of the system's bottom bar.
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title={title} />
      {isLoading ? (
        <LoadingIndicator type="small" />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
          <View style={styles.bottom}>
            {total}
            <Button title="pay_btn" disabled={!canPay} onPress={onPay} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The least that the list needs to know of an option. Callers may use a richer type, since the
 * list is generic over it.
 */
interface PayByOption {
  code: string;
  name: string;
  logo?: Picture;
  /** How to pay with this wallet or bank. */
  instructions?: readonly PaymentInstruction[];
}

interface PayByListProps<Option extends PayByOption> {
  options: readonly Option[];
  /** Code of the chosen option. */
  chosen: string | undefined;
  /**
   * Blocks choosing in the whole list at once; the info buttons go on working.
   */
  disabled?: boolean;
  /**
   * Receives the same object that was passed in `options`, with the caller's full type, so nothing
   * has to be looked up by code.
   */
  onChoose: (option: Option) => void;
}

/** E-wallets or banks, of which the guest chooses one. */
export function PayByList<Option extends PayByOption>(props: PayByListProps<Option>) {
  const { options, chosen, disabled, onChoose } = props;
  const [explained, setExplained] = useState<readonly PaymentInstruction[]>([]);
  const [isExplaining, setExplaining] = useState(false);
  // Both updates happen in one press and React renders them together, so the modal opens with the
  // texts of the pressed row, not with those of the row before.
  const explain = (instructions: readonly PaymentInstruction[]) => {
    setExplained(instructions);
    setExplaining(true);
  };
  return (
    <>
      <RadioGroup style={styles.list}>
        {options.map((option, place) => {
          // The default lets the length be tested without a null check. Options with no list and
          // options with an empty one are treated alike: no handler, hence no info button.
          const { code, instructions = [] } = option;
          // Not the code alone: the provider's list may name a wallet that `listEWallets` adds again.
          const key = `${code}${place}`;
          // The divider belongs to the row below it and is left out at place 0, so three options
          // get two dividers and none at the edges of the box.
          return (
            <Fragment key={key}>
              {place > 0 && <Divider />}
              <PayByRow
                logo={option.logo}
                name={option.name}
                isChosen={code === chosen}
                disabled={disabled}
                onChoose={() => onChoose(option)}
                onInstructions={instructions.length > 0 ? () => explain(instructions) : undefined}
              />
            </Fragment>
          );
        })}
      </RadioGroup>
      <PaymentInstructionsModal
        instructions={explained}
        visible={isExplaining}
        toggle={() => setExplaining(false)}
      />
    </>
  );
}

interface PayByRowProps {
  logo?: Picture;
  name: string;
  isChosen: boolean;
  disabled?: boolean;
  onChoose: () => void;
  /** Explains how to pay. Works in a disabled row, too. */
  onInstructions?: () => void;
}

/**
 * Two separate press targets: the row chooses, the icon explains. `disabled` goes only to the
 * first, while the dimming is set on the view around both, so the icon fades too but still answers
 * presses.
 */
function PayByRow({ logo, name, isChosen, disabled, onChoose, onInstructions }: PayByRowProps) {
  const t = useT();
  return (
    <View style={disabled && styles.disabled}>
      <Tappable
        accessibilityRole="radio"
        accessibilityLabel={name}
        aria-checked={isChosen}
        disabled={disabled}
        onPress={onChoose}
        style={styles.row}
      >
        {logo && <PictureView picture={logo} size={36} />}
        <AppText bold dark style={styles.name}>
          {name}
        </AppText>
        <SelectionCircle isChosen={isChosen} />
      </Tappable>
      {/* Lies over the row, as browsers allow no button within a button. */}
      {onInstructions && (
        <Tappable
          onPress={onInstructions}
          accessibilityLabel={`${t('how_to_pay')}: ${name}`}
          style={styles.instructions}
        >
          <PictureView picture={Images.info_circle} />
        </Tappable>
      )}
    </View>
  );
}

/**
 * `name` and `instructions` belong together: the icon's area is 44 wide and laid over the row, and
 * the name keeps a right margin of the same 44. Change one with the other, or a long name may run
 * beneath the icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  bottom: { gap: 12, padding: Metrics.section },
  list: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: 4 },
  disabled: { opacity: 0.3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  name: { flex: 1, marginRight: 44 },
  instructions: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 52,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
