-- Sorted by code, not by language: after an update of the operating system languages may sort differently, and the
-- index would no longer find these accounts. All other ids that last have only digits and small letters, sorted alike
-- everywhere.
ALTER TABLE accounts ALTER type TYPE text COLLATE "C", ALTER user_id TYPE text COLLATE "C";
