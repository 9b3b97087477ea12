using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Stars on the way, and the tools that the friends will need on the roof.</summary>
static class Treasure
{
    static readonly AudioClip found = Sounds.Effect("level-up");
    static readonly AudioClip[] scale = [.. new[] { "do", "re", "mi", "fa", "sol", "la", "si" }.Select(note => Sounds.Effect("note-" + note))];
    static readonly Template sparkle = Bursts.Of(6, 260, Level.Pixel, Pictures.Sparkle);

    public static SceneObject Star(Vector2 at) => new("Star", at)
    {
        new CircleCollider(0.6f) { IsSolid = false }, Taken(tool: 0), new Prop(Pictures.Star, scale: Level.Pixel),
    };

    /// <summary>Rope, ladder, spade or basket.</summary>
    public static SceneObject ToolOf(int number, Vector2 at) => new("Tool", at)
    {
        new CircleCollider(0.8f) { IsSolid = false }, Taken(number),
        new Prop(Pictures.Tools[number - 1], at: (0, -0.5f), scale: Level.Pixel * 1.3f) { new Beckon() },
    };

    /// <summary>Stars that are caught one after the other ring up the scale.</summary>
    static WhenTouched Taken(int tool) => new(() =>
    {
        int note = Scenes.Find<Findings>()?.Take(tool) ?? 0;
        (tool > 0 ? found : scale[note % scale.Length]).Play(tool > 0 ? 1 : 0.7f);
    })
    { Goes = true, Burst = sparkle };
}

/// <summary>What the friends have found on this run.</summary>
sealed class Findings : Component
{
    const double SecondsBetweenNotes = 1.2;

    readonly bool[] tools = new bool[4];
    double last = double.MinValue;
    int note;

    public int Stars { get; private set; }

    public bool Has(int tool) => tools[tool - 1];

    /// <param name="tool">1 to 4; 0 for a star.</param>
    /// <returns>How many came without a rest before this one.</returns>
    public int Take(int tool)
    {
        if (tool > 0) tools[tool - 1] = true;
        else Stars++;
        note = Time.Now - last < SecondsBetweenNotes ? note + 1 : 0;
        last = Time.Now;
        return note;
    }
}
