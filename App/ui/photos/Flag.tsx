import { useEffect, useState } from 'react';
import { Colors } from '../theme/Colors';
import type { Picture } from '../theme/images/picture';
import { PictureView } from './Picture';

interface FlagProps {
  /** Two-letter country code. A code without a flag leaves the place empty. */
  code: string;
  width?: number;
}

export function Flag({ code, width = 20 }: FlagProps) {
  const [flag, setFlag] = useState<Picture>();

  useEffect(() => {
    let current = true;
    import('./flags').then(
      ({ flagOf }) => current && setFlag(flagOf(code)),
      () => undefined, // Without a flag the country's name, which stands beside it, is enough.
    );
    return () => {
      current = false;
    };
  }, [code]);

  const frame = flag && { borderWidth: 1, borderColor: Colors.lightGreyDarker };
  return <PictureView picture={flag} width={width} height={width * 0.75} fit="cover" style={frame} />;
}
