/**
 * Exports an empty preview configuration, which sets no decorators or parameters for the stories.
 */
export default {};
