// The scene and the game's state are static: tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
