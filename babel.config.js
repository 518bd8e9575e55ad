module.exports = (api) => {
  const test = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest runs the files as CommonJS, where import() needs a translation.
    plugins: test ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
