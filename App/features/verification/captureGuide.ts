/*
 * Looks up the title, sample pictures and camera side for a document photo. The choice goes by
 * document first, then by nationality and country, all from one constant table. The table's types
 * demand an entry for each document and each country, so a new one of either does not compile
 * until it is filled in.
 */
import type { TextKey } from 'App/base/translations/en';
import type { CountryCode } from 'App/services/records';
import type { ImageKey } from 'App/ui/theme/images';
import type { KycDocumentType } from './types';

export interface Samples {
  tips: ImageKey;
  right: ImageKey;
  wrong: ImageKey;
}

interface Guide {
  title: TextKey;
  /** How a good photo looks. Null where a film shows it. */
  samples: Samples | null;
}

interface Guides {
  frontCamera: boolean;
  /**
   * Left out where foreigners follow the same guide as nationals.
   */
  foreigner?: Guide;
  nationals: Record<CountryCode, Guide>;
}

const GUIDES: Record<KycDocumentType, Guides> = {
  'selfie-ic-passport': {
    frontCamera: true,
    nationals: {
      MY: { title: 'kyc_rules_take_selfie_with_ic', samples: null },
      ID: { title: 'kyc_rules_take_selfie_with_ktp', samples: null },
    },
    foreigner: {
      title: 'kyc_rules_take_selfie_with_passport',
      samples: { tips: 'passportSelfieTips', right: 'passportSelfieRight', wrong: 'passportSelfieWrong' },
    },
  },
  'ic-passport': {
    frontCamera: false,
    nationals: {
      MY: {
        title: 'Malaysian IC (MyKad)',
        samples: { tips: 'mykadTips', right: 'mykadRight', wrong: 'mykadWrong' },
      },
      ID: {
        title: 'kyc_ktp_passport',
        samples: { tips: 'mykadTips', right: 'govtIdIndoRight', wrong: 'govtIdIndoWrong' },
      },
    },
    foreigner: {
      title: 'kyc_passport',
      samples: { tips: 'passportTips', right: 'passportRight', wrong: 'passportWrong' },
    },
  },
  'driver-license': {
    frontCamera: false,
    nationals: {
      MY: {
        title: 'kyc_rules_international_license',
        samples: { tips: 'licenseTips', right: 'licenceRight', wrong: 'licenceWrong' },
      },
      ID: {
        title: 'kyc_rules_sim_driving_permit',
        samples: { tips: 'licenseTips', right: 'licenceRightIndo', wrong: 'licenceWrongIndo' },
      },
    },
  },
};

export function captureGuide(document: KycDocumentType, country: CountryCode, isForeigner: boolean) {
  const { frontCamera, nationals, foreigner } = GUIDES[document];
  // A foreigner's guide wins if there is one. 'ic-passport' with 'MY' and true gives the passport
  // guide. 'driver-license' with 'ID' and true finds none and falls through to the Indonesian
  // guide, so the country matters for foreigners too.
  const guide = (isForeigner && foreigner) || nationals[country];
  // Makes a new outer object, but its samples are still those of the shared table, so callers must
  // not change them.
  return { ...guide, frontCamera };
}
