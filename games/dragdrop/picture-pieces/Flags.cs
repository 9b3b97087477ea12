namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Little flags on the line over the sheet: one for each turn, coloured when its shadows are.</summary>
sealed class Flags : SceneObject
{
    readonly Image[] flags;
    int coloured;

    public Flags(int count) : base("Flags")
    {
        flags = [.. Enumerable.Range(0, count).Select(_ => new Image(Pictures.Flag(Milk)))];
        Add([.. flags.Select((flag, i) => new SceneObject("Flag", at: (((i + 0.5f) / count * 2 - 1) * 430, Pictures.Line))
        {
            flag, new Sway(5, 2.2f + i * 0.2f),
        })]);
    }

    public void ColourOne()
    {
        Image flag = flags[coloured];
        flag.Picture = Pictures.Flag(Pictures.Papers[coloured++ % Pictures.Papers.Length]);
        flag.Object.PunchScale(new(0.5f), 0.6f);
    }
}
