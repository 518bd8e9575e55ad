import { useState } from 'react';
import { Colors } from '../theme/Colors';

interface Border {
  borderColor: string;
  borderWidth: number;
}

const IDLE: Border = { borderColor: Colors.lightGreyLight, borderWidth: 1 };
const FOCUSED: Border = { borderColor: Colors.primary, borderWidth: 2 };

/** The border of a field: purple while somebody types in it. */
export function useFieldBorder() {
  const [border, setBorder] = useState(IDLE);
  return { border, highlight: () => setBorder(FOCUSED), unhighlight: () => setBorder(IDLE) };
}
