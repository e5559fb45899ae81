using Tallowmark.Bench;

// dotnet run --project bench -c Release -- <command>
switch (args)
{
    case ["physics"]:
        PhysicsBench.Run();
        return 0;
    case ["saves"]:
        SaveBench.Run();
        return 0;
    case ["look", .. var rest]:
        return Look.Run(rest);
    default:
        Console.WriteLine("""
            physics                                 queries and steps
            saves                                   reading the tables, saving and loading a long run
            look <noon|dusk|rain|night> [file]      a picture of a small street
            """);
        return 1;
}
