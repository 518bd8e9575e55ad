/*
 * Shows the page headers, the tab rows and the language picker with different sets of props. The
 * headers share one back button and one press handler, which only shows a message. The two tab
 * rows share one selection, so a press in either moves the mark in both.
 */
import { sample } from 'App/base/translations/sample';
import { LanguagePicker } from 'App/context/LanguagePicker';
import { GradientView } from 'App/ui/pages/GradientView';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { Images } from 'App/ui/theme/images';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Section } from './Section';

const pressed = () => showFlashMessage('Pressed', 'success');
/**
 * Spread first into each header, so that props written after it would win.
 */
const back = { leftIcon: Images.leftArrow, leftAction: pressed };

/**
 * The counts cover the cases that may look different: a small number, zero, two digits and none
 * given at all. The keys are what `selectedKey` and `hideTabs` refer to, so renaming 'claims' or
 * 'quotes' here means changing them below as well.
 */
const TABS = [
  { key: 'quotes', name: sample('Quotations'), count: 2 },
  { key: 'policies', name: sample('My Policies'), count: 0 },
  { key: 'claims', name: sample('Klaim asuransi') },
  { key: 'history', name: sample('Riwayat perjalanan'), count: 14 },
];

export function HeaderGallery() {
  // Has to start with the key of an existing tab. If 'claims' is chosen in the first row, the
  // second has no visible tab to mark, as it is told to hide that one.
  const [tab, setTab] = useState('quotes');
  return (
    <>
      <Section name="HeaderBar">
        <HeaderBar {...back} title={sample('Booking details')} subtitle={sample('Perodua Myvi')} bordered />
        <HeaderBar {...back} title={sample('Filter')} rightText="clear_btn" rightAction={pressed} bordered />
        <HeaderBar
          {...back}
          title={sample('Filter')}
          rightText="clear_btn"
          rightActionEnabled={false}
          bordered
        />
        <HeaderBar
          {...back}
          title={sample('Ketentuan pembatalan pemesanan')}
          rightIcon={Images.shareDark}
          rightAction={pressed}
        />
      </Section>
      <Section name="ThreePartHeader">
        <ThreePartHeader
          {...back}
          middleText={sample('Choose your car')}
          rightText={sample('Skip')}
          rightAction={pressed}
        />
        <ThreePartHeader
          {...back}
          leftText={sample('Back')}
          rightIcon={Images.iconHeaderClose}
          rightAction={pressed}
        />
      </Section>
      <Section name="HorizontalTabs">
        <HorizontalTabs tabs={TABS} selectedKey={tab} onTabPress={setTab} hideCount />
        <HorizontalTabs tabs={TABS} selectedKey={tab} onTabPress={setTab} hideTabs={['claims']} />
      </Section>
      <Section name="LanguagePicker">
        <GradientView style={styles.dark}>
          <LanguagePicker />
        </GradientView>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ dark: { alignItems: 'flex-end', padding: 16, borderRadius: 8 } });
