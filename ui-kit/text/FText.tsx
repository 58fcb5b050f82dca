import { Text, type TextProps } from 'react-native';

const faces = { regular: 'Roboto-Regular', medium: 'Roboto-Medium' };

interface FTextProps extends TextProps {
  type?: keyof typeof faces;
}

export function FText({ type = 'regular', style, ...rest }: FTextProps) {
  return <Text style={[{ fontFamily: faces[type], color: '#101217' }, style]} {...rest} />;
}
