using Kelmo.Games.GreetingCards;
using Painting;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

// The pieces of the card maker. What they do stands in the kit, since the cards of the week are made in the same way.

public sealed class GameManager : CardMaking
{
    /// <summary>A drawing that lies on the card from the beginning, so that a child can colour at once.</summary>
    public required Template first;

    SceneObject? offered;

    public static GameManager? instance => Live as GameManager;

    /// <summary>The start panel is left.</summary>
    public void Begin()
    {
        StartGame();
        offered = Create(first, STATE.COLORINDO);
        ((CardPaper)paper).Keep();                                    // it is nobody's work yet
    }

    /// <summary>Takes the place of what was offered, unless that has a colour by now.</summary>
    public override void CreateDrawing(int id)
    {
        if (offered.Alive() && !offered.Tree().SelectMany(it => it.Components).OfType<PaintedArea>().Any(area => area.IsPainted)) offered.Destroy();
        offered = null;
        base.CreateDrawing(id);
    }

    public override void PlaySound(string name) => SoundManager.PlaySound(name);

    protected override void SetVolumes(float effects, float music) => (SoundManager.sfxVolume, SoundManager.musicVolume) = (effects, music);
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
