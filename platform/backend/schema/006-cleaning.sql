-- Each save leaves the old record behind, beside the table. By default the server cleans up there when a fifth has changed,
-- and with pauses: with a thousand saves a second it falls behind.
ALTER TABLE players SET (toast.autovacuum_vacuum_scale_factor = 0.05, toast.autovacuum_vacuum_cost_delay = 0);
