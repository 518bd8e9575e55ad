/*
 * Draws a bordered radio list of payment options and reports a pressed one through `onChoose`. The
 * choice itself lives with the caller, who hands its code back as `chosen`. The list's own state
 * serves only the instructions window: a row's info button stores that option's instructions and
 * opens the one modal that the rows share.
 */
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { Divider } from 'App/ui/lists/Divider';
import { Colors } from 'App/ui/theme/Colors';
import type { Picture } from 'App/ui/theme/images/picture';
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PaymentInstructionsModal } from './instructions/PaymentInstructionsModal';
import type { PaymentInstruction } from './instructions/texts';
import { PayByRow } from './PayByRow';

export interface PayByOption {
  code: string;
  name: string;
  logo?: Picture;
  /** How to pay by it. */
  instructions?: readonly PaymentInstruction[];
}

interface PayByListProps<Option extends PayByOption> {
  options: readonly Option[];
  /** Code of the chosen one. */
  chosen: string | undefined;
  disabled?: boolean;
  onChoose: (option: Option) => void;
}

/** Banks or e-wallets, of which one is chosen. */
export function PayByList<Option extends PayByOption>(props: PayByListProps<Option>) {
  const { options, chosen, disabled, onChoose } = props;
  // Kept apart from `isExplaining`: closing the modal resets only the flag, so the last
  // instructions stay until another row's replace them.
  const [explained, setExplained] = useState<readonly PaymentInstruction[]>([]);
  const [isExplaining, setExplaining] = useState(false);
  const explain = (instructions: readonly PaymentInstruction[]) => {
    setExplained(instructions);
    setExplaining(true);
  };
  return (
    <>
      <RadioGroup style={styles.list}>
        {options.map((option, place) => {
          // A missing list becomes an empty one, and the length check below turns both into
          // `undefined`, which leaves the row without an info button.
          const { code, instructions = [] } = option;
          // The provider may list a wallet that the app adds by itself.
          const key = `${code}${place}`;
          // The place keeps keys apart when a code repeats: code `X` at places 0 and 3 gives `X0`
          // and `X3`.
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

const styles = StyleSheet.create({
  list: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: 4 },
});
