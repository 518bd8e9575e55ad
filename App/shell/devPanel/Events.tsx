/*
 * Fires made-up pushes, links and install data at the app, as the device would. One text field
 * holds the data for all the chips, and it is parsed only when a chip is pressed.
 */
import { fire } from 'App/platform/standIn';
import { useState } from 'react';
import { Chip } from './Chip';
import { Field } from './Field';
import { Section } from './Section';

type Data = Record<string, string>;

const push = (additionalData: Data) => ({
  title: 'Korvi',
  body: "Sent from the developers' panel",
  additionalData,
});

/**
 * 'page=listing&id=42' gives deep_link_value 'listing' and id '42'. The rest comes last, so a
 * typed af_status replaces the one set here.
 */
const installData = ({ page = '', ...rest }: Data) => ({
  is_first_launch: 'true',
  af_status: 'Non-organic',
  deep_link_value: page,
  ...rest,
});

const events: readonly (readonly [text: string, event: string, make: (data: Data) => unknown])[] = [
  ['Opened push', 'push.opened', push],
  ['Push while open', 'push.foreground', push],
  ['Link', 'link', (params) => ({ params })],
  ['Install data', 'attribution.conversion', installData],
];

export function Events() {
  const [query, setQuery] = useState('page=listing&id=42');
  return (
    <Section title="Send to the app">
      <Field label="Data, as in an address" value={query} onChange={setQuery} />
      {events.map(([text, event, make]) => (
        <Chip
          key={event}
          text={text}
          onPress={() => fire(event, make(Object.fromEntries(new URLSearchParams(query))))}
        />
      ))}
    </Section>
  );
}
