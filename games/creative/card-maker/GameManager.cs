using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

// The pieces of the card maker. What they do stands in the kit, since the cards of the week are made in the same way.

public sealed class GameManager : CardMaking
{
    static readonly Vector2 messageSize = new(430, 110);
    static readonly Vector2[] messagePlaces = [new(0, 224), new(0, -224)];

    public static GameManager? instance => Live as GameManager;

    /// <summary>At the upper or the lower edge of the card, wherever the words cover less of what lies there.</summary>
    public override void CreateMessage(int id)
    {
        Area[] things = [.. paper.Children.Skip(1).Select(it => Room.Of(it, paper))];      // the first one is the background
        base.CreateMessage(id);
        selectedDrawing!.Object.Position = messagePlaces.MinBy(at => things.Sum(it => Shared(it, Area.Of(messageSize, at))));
    }

    public override void PlaySound(string name) => SoundManager.PlaySound(name);

    protected override void SetVolumes(float effects, float music) => (SoundManager.sfxVolume, SoundManager.musicVolume) = (effects, music);

    static float Shared(Area one, Area other)
    {
        Vector2 both = Vector2.Max(Vector2.Zero, Vector2.Min(one.Most, other.Most) - Vector2.Max(one.Least, other.Least));
        return both.X * both.Y;
    }
}

public sealed class Drawing : CardItem;

public sealed class Chunk : CardPart;

public sealed class Background : CardBackground;

public sealed class Resizer : CardResizer;

public sealed class Printer : CardPrinter;

public sealed class SoundManager : CardSounds<SoundManager>;

public sealed class SoundToggle(Action<bool> onChange) : CardSoundToggle<SoundManager>(onChange);

/// <summary>Swings when a finger comes over it.</summary>
public sealed class BubbleButton(Icon icon, SKColor colour, Action onClick, float radius = 46)
    : global::Kelmo.Games.Generics.BubbleButton(icon, colour, onClick, radius)
{
    /// <summary>Not for web pages.</summary>
    public bool mobileOnly;

    protected override void OnFirstFrame()
    {
        if (mobileOnly && OperatingSystem.IsBrowser()) Object.Active = false;
    }
}
