module.exports = (api) => {
  const isTest = api.env('test')
  return {
    presets: ['babel-preset-expo'],
    // Metro loads `import()` itself; Jest knows no other modules than CommonJS.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  }
}
