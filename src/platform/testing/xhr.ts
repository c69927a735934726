/** React Native's own, for tests that ask axios for it. It has to be there before axios is. */
globalThis.XMLHttpRequest = jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default;
