// A phone has all scripts from the start.
