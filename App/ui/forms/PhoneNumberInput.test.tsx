/*
 * Checks how the phone field splits what is typed, pasted or filled in into a country code and a
 * number. The number is read from a real formik form through an `output` element, the code from
 * the calls of `setPhoneCode` and from the screen. `open` comes first in each test, since it sets
 * the stored country before the field is rendered.
 */
import { storage } from 'App/platform/storage';
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useFormik } from 'formik';
import { PhoneNumberInput } from './PhoneNumberInput';

const setPhoneCode = jest.fn();
const onEndEditing = jest.fn();

function Phone({ countryDisabled }: { countryDisabled?: boolean }) {
  const form = useFormik({ initialValues: { phone: '' }, onSubmit: () => undefined });
  return (
    <>
      <PhoneNumberInput
        formikProps={form}
        formikKey="phone"
        {...{ setPhoneCode, onEndEditing, countryDisabled }}
      />
      <output>{JSON.stringify(form.values.phone)}</output>
    </>
  );
}

/**
 * The storage answers with a promise, so rendering is wrapped in an async `act`: the country has
 * arrived and is shown by the time this returns.
 */
async function open(country: string | null, countryDisabled = false) {
  jest.spyOn(storage, 'get').mockResolvedValue(country);
  await act(async () => {
    render(<Phone countryDisabled={countryDisabled} />);
  });
}

// The two mocks are shared by all tests, so their calls are wiped before each one; the counts
// below rely on it.
beforeEach(() => jest.clearAllMocks());

// With nothing stored, the field falls back to Malaysia and the code +60.
test.each([
  ['ID', 'Indonesia', '+62'],
  ['MY', 'Malaysia', '+60'],
  [null, 'Malaysia', '+60'],
])('in %s the code is that of %s', async (country, name, dial_code) => {
  await open(country);
  // The whole list of calls is compared, so a second call at the start would fail too. For null,
  // `code` is undefined, which `toEqual` treats like a missing property.
  expect(setPhoneCode.mock.calls).toEqual([[{ name, dial_code, code: country ?? undefined }]]);
  expect(screen.getByText(dial_code)).toBeTruthy();
});

// The second column is JSON: a bare 12 is a number, as a string would have quotes, and "" is an
// empty string. A leading zero is dropped, and '6 5' keeps only what stands before the space.
test.each([
  ['012', '12'],
  ['0', '""'],
  ['6 5', '6'],
  ['abc', '""'],
])('"%s" is kept as %s', async (typed, kept) => {
  await open('MY');
  const box = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.change(box, { target: { value: typed } });
  expect(screen.getByRole('status').textContent).toBe(kept);
  expect(box.value).toBe(kept === '""' ? '' : kept);
  await act(async () => fireEvent.blur(box));
  expect(onEndEditing).toHaveBeenCalledTimes(1);
});

test('a choice from the list reaches the screen as it stands there', async () => {
  await open('MY');
  // The button is found by its code: +60 for the stored 'MY' matches the pattern.
  fireEvent.click(screen.getByRole('button', { name: /\+6/ }));
  fireEvent.click(screen.getByText('AmericanSamoa'));
  expect(setPhoneCode).toHaveBeenLastCalledWith({ name: 'AmericanSamoa', dial_code: '+1 684', code: 'AS' });
  expect(screen.queryByText('AmericanSamoa')).toBeNull();
});

// A number with "+" or "00" in front brings its own code, which is split off: '006591234567' gives
// +65 and 91234567. For '+1 684 733 1234' the longer code +1 684 is taken, not just +1. With the
// code locked, +60 stays and all digits of '+6591234567' go into the number.
test.each([
  ['+65 9123 4567', false, '+65', '91234567'],
  ['006591234567', false, '+65', '91234567'],
  ['+1 684 733 1234', false, '+1 684', '7331234'],
  ['+60 12-345 6789', false, '+60', '123456789'],
  ['+6591234567', true, '+60', '6591234567'],
])(
  '"%s" filled in by the phone, with the code locked: %s, is %s and %s',
  async (text, isLocked, code, kept) => {
    await open('MY', isLocked);
    fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
    expect(screen.getByText(code)).toBeTruthy();
    expect(setPhoneCode.mock.lastCall?.[0].dial_code).toBe(code);
    expect(screen.getByRole('status').textContent).toBe(kept);
  },
);

// Here the field sees each unfinished step, such as '+' and '+6', and must still end with the same
// split as when the text arrives at once.
test.each([
  ['+65 9123 4567', '+65', '91234567'],
  ['+60 12-345 6789', '+60', '123456789'],
])('"%s" typed key by key is %s and %s', async (text, code, kept) => {
  await open('MY');
  await userEvent.type(screen.getByRole('textbox'), text);
  expect(screen.getByText(code)).toBeTruthy();
  expect(screen.getByRole('status').textContent).toBe(kept);
});

test('a locked code opens no list', async () => {
  await open('ID', true);
  // The stored 'ID' gives +62, which the pattern also matches. The press must do nothing, so a
  // country from the list can't be found afterwards.
  fireEvent.click(screen.getByRole('button', { name: /\+6/ }));
  expect(screen.queryByText('AmericanSamoa')).toBeNull();
});
