import { type DeviceAnswers, fire, readAnswer, setAnswer } from 'App/platform/standIn';
import { useState } from 'react';
import { Chip } from './Chip';
import { Section } from './Section';

/**
 * K ties a row together: the choices and the callback's value must have the type of the answer
 * called name.
 */
interface AnswerRowProps<K extends keyof DeviceAnswers> {
  name: K;
  title: string;
  choices: Readonly<Record<string, DeviceAnswers[K]>>;
  onChosen?: (value: DeviceAnswers[K]) => void;
}

function AnswerRow<K extends keyof DeviceAnswers>({ name, title, choices, onChosen }: AnswerRowProps<K>) {
  // Answers are compared as JSON text because a position is an object, and an equal one need not
  // be the same one. Kuala Lumpur is checked when the text is
  // {"latitude":3.1478,"longitude":101.6953}, so the order of the keys counts too.
  const [chosen, setChosen] = useState(() => JSON.stringify(readAnswer(name)));
  const choose = (value: DeviceAnswers[K]) => {
    // The answer must be set before onChosen runs, since that may reload the page or fire an event
    // whose listeners ask for the answer.
    setAnswer(name, value);
    setChosen(JSON.stringify(value));
    onChosen?.(value);
  };
  return (
    <Section title={title} role="radiogroup">
      {Object.entries(choices).map(([text, value]) => (
        <Chip
          key={text}
          text={text}
          checked={JSON.stringify(value) === chosen}
          onPress={() => choose(value)}
        />
      ))}
    </Section>
  );
}

const permissions = { Granted: 'granted', Denied: 'denied', 'Never ask again': 'never_ask_again' } as const;

const positions = {
  "The browser's": 'browser',
  'Kuala Lumpur': { latitude: 3.1478, longitude: 101.6953 },
  Penang: { latitude: 5.4141, longitude: 100.3288 },
  Jakarta: { latitude: -6.2088, longitude: 106.8456 },
  Bali: { latitude: -8.6705, longitude: 115.2126 },
  None: null,
  Error: 'error',
} as const;

export function Answers() {
  return (
    <>
      <AnswerRow
        name="platform"
        title="Platform (reloads the page)"
        choices={{ Android: 'android', iOS: 'ios' }}
        onChosen={() => window.location.reload()}
      />
      <AnswerRow
        name="locationPermission"
        title="Location permission"
        choices={{ ...permissions, Ask: 'ask' }}
      />
      <AnswerRow name="locationRequestAnswer" title="Answer when asked for it" choices={permissions} />
      <AnswerRow name="cameraAllowed" title="Camera" choices={{ Allowed: true, Refused: false }} />
      <AnswerRow
        name="trackingAllowed"
        title="Tracking (iPhones)"
        choices={{ Allowed: true, Refused: false }}
      />
      <AnswerRow
        name="locationServices"
        title="Location switch"
        choices={{ On: true, Off: false }}
        onChosen={(isOn) => fire('location.switch', isOn)}
      />
      <AnswerRow
        name="position"
        title="Position"
        choices={positions}
        onChosen={(position) => {
          // Only coordinates are sent on. The first test drops null, whose typeof is 'object' as
          // well; the second drops 'browser' and 'error'.
          if (position && typeof position === 'object') fire('huawei.location', position);
        }}
      />
      <AnswerRow
        name="carrierCountry"
        title="Country of the SIM card"
        choices={{ None: null, Malaysia: 'MY', Indonesia: 'ID', Singapore: 'SG' }}
      />
    </>
  );
}
