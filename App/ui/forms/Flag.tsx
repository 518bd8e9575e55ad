import { useEffect, useState } from 'react';
import { PictureView } from '../photos/Picture';
import { Colors } from '../theme/Colors';
import type { Picture } from '../theme/images/picture';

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
      () => undefined, // The country's name stands beside its flag and says the same.
    );
    return () => {
      current = false;
    };
  }, [code]);

  const frame = flag && { borderWidth: 1, borderColor: Colors.lightGreyDarker };
  return <PictureView picture={flag} width={width} height={width * 0.75} fit="cover" style={frame} />;
}
