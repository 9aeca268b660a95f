test('an engine without toSorted gets one', () => {
  const own = Object.getOwnPropertyDescriptor(Array.prototype, 'toSorted') ?? {};
  Reflect.deleteProperty(Array.prototype, 'toSorted');
  try {
    jest.requireActual('./polyfills');
    const amounts = Object.freeze([10, 9, 100]);
    expect(amounts.toSorted((one, other) => one - other)).toEqual([9, 10, 100]);
    expect(Object.keys(Array.prototype)).toEqual([]);
  } finally {
    Object.defineProperty(Array.prototype, 'toSorted', own);
  }
});
