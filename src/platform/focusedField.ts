// Phones know both names for the field that is being typed in; nothing to mend.
export {};
