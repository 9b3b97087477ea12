using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>A star on the way, or one of the tools that the friends will need on the roof.</summary>
sealed class Treasure : Component, IContactListener
{
    static readonly AudioClip found = Sounds.Effect("level-up");
    static readonly AudioClip[] scale = [.. new[] { "do", "re", "mi", "fa", "sol", "la", "si" }.Select(note => Sounds.Effect("note-" + note))];
    static readonly Template sparkle = Bursts.Of(6, 260, Level.Pixel, Pictures.Sparkle);

    /// <summary>1 to 4; 0 for a star.</summary>
    public int Tool { get; init; }

    public static SceneObject Star(Vector2 at) => new("Star", at)
    {
        new CircleCollider(0.6f) { IsSolid = false }, new Treasure(), new Prop(Pictures.Star, scale: Level.Pixel),
    };

    /// <summary>Rope, ladder, spade or basket.</summary>
    public static SceneObject ToolOf(int number, Vector2 at) => new("Tool", at)
    {
        new CircleCollider(0.8f) { IsSolid = false }, new Treasure { Tool = number },
        new Prop(Pictures.Tools[number - 1], at: (0, -0.5f), scale: Level.Pixel * 1.3f) { new Beckon() },
    };

    /// <summary>Stars that are caught one after the other ring up the scale.</summary>
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        int note = Scenes.Find<Findings>()?.Take(this) ?? 0;
        (Tool > 0 ? found : scale[note % scale.Length]).Play(Tool > 0 ? 1 : 0.7f);
        sparkle.Copy(at: Object.WorldPosition);
        Object.Destroy();
    }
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

    /// <returns>How many came without a rest before this one.</returns>
    public int Take(Treasure it)
    {
        if (it.Tool > 0) tools[it.Tool - 1] = true;
        else Stars++;
        note = Time.Now - last < SecondsBetweenNotes ? note + 1 : 0;
        last = Time.Now;
        return note;
    }
}
