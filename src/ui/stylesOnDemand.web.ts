import { StyleSheet } from 'react-native';

const { create } = StyleSheet;

/**
 * Lets a style become rules of the page when it is first used. By itself each does when its file loads, though the first
 * screen uses few of those that the libraries bring.
 */
export function makeStylesOnDemand() {
  StyleSheet.create = ((styles: Record<string, object>) => {
    const onDemand = {};
    for (const [name, style] of Object.entries(styles)) {
      const get = () => {
        const value = create({ [name]: style })[name];
        Object.defineProperty(onDemand, name, { value });
        return value;
      };
      Object.defineProperty(onDemand, name, { get, enumerable: true, configurable: true });
    }
    return onDemand;
  }) as typeof create;
}
