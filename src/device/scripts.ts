// Nothing to do on phones, which have all scripts from the start.
