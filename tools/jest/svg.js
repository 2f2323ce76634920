// Exports the string `Svg`, which React renders as a host element.
module.exports = { __esModule: true, default: 'Svg' };
