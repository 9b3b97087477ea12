using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>A star on the way, or one of the tools that the friends will need on the roof.</summary>
sealed class Treasure : Component, IContactListener
{
    static readonly AudioClip star = Sounds.Effect("coin"), tool = Sounds.Effect("level-up");
    static readonly Template sparkle = new(() => new SceneObject("Sparkle", scale: Level.Pixel, order: 20) { Particles.Burst(9, 260, Pictures.Sparkle) });

    /// <summary>1 to 4; 0 for a star.</summary>
    public int Tool { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        Scenes.Find<Findings>()?.Take(this);
        AudioController.Instance.Play(Tool > 0 ? tool : star, AudioController.SoundType.SoundEffect2D, volume: Tool > 0 ? 1 : 0.6f);
        sparkle.Copy(at: Object.WorldPosition);
        Object.Destroy();
    }
}

/// <summary>What the friends have found on this run.</summary>
sealed class Findings : Component
{
    readonly bool[] tools = new bool[4];

    public int Stars { get; private set; }

    public bool Has(int tool) => tools[tool - 1];

    public void Take(Treasure it)
    {
        if (it.Tool > 0) tools[it.Tool - 1] = true;
        else Stars++;
    }
}
