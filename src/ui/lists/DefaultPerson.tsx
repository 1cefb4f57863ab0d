import { memo } from 'react';
import { View } from 'react-native';
import { theme } from '@/ui/theme';

interface Props {
  size: number;
}

/** Stands in for a person without a photo: a head over shoulders, cut off by the round picture around it. */
export const DefaultPerson = memo(function DefaultPerson({ size }: Props) {
  const disc = (diameter: number, top: number) => ({
    position: 'absolute' as const,
    top: top * size,
    left: (size * (1 - diameter)) / 2,
    width: diameter * size,
    height: diameter * size,
    borderRadius: (diameter * size) / 2,
    backgroundColor: theme.colors.darkPurple,
  });
  return (
    <View style={{ width: size, height: size, backgroundColor: theme.colors.lightPurple }}>
      <View style={disc(0.34, 0.2)} />
      <View style={disc(0.76, 0.63)} />
    </View>
  );
});
