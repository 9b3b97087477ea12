using Kelmo.Games.GreetingCards;

namespace Kelmo.Games.DarevodOviz;

// The pieces of this card maker. What they do stands in the kit; the only thing of its own is that one drawing at a time lies on a card.

public sealed class GameManager : CardMaking
{
    /// <summary>Those that were taken off the card, as the child has left them.</summary>
    readonly Dictionary<int, SceneObject> known = [];

    /// <summary>The drawing that lies on the card; hidden if it was erased.</summary>
    public SceneObject? m_drawing;

    public static GameManager? instance => Live as GameManager;

    /// <summary>Takes the place of the one before, whose colours are there again when the child comes back to it.</summary>
    public override void CreateDrawing(int id)
    {
        if (m_drawing.Alive()) m_drawing.Active = false;
        if (known.GetValueOrDefault(id) is SceneObject left && left.Alive()) TakeBack(left);
        else left = known[id] = Create(desenhos[id], STATE.COLORINDO);
        m_drawing = left;
    }

    protected override void PutBack(SceneObject thing)
    {
        if (known.ContainsValue(thing))
        {
            if (m_drawing.Alive()) m_drawing.Active = false;
            m_drawing = thing;
        }
        base.PutBack(thing);
    }

    public override void PlaySound(string name) => SoundManager.PlaySound(name);

    protected override void SetVolumes(float effects, float music) => (SoundManager.sfxVolume, SoundManager.musicVolume) = (effects, music);
}

public sealed class Drawing : CardItem;

public sealed class Chunk : CardPart;

public sealed class Background : CardBackground;

public sealed class Resizer : CardResizer;

public sealed class Printer : CardPrinter;

/// <summary>The menu starts the theme, which goes on while the card is made.</summary>
public sealed class SoundManager : CardSounds<SoundManager>
{
    protected override bool StartsTheme => false;
}

public sealed class SoundToggle(Action<bool> onChange) : CardSoundToggle<SoundManager>(onChange);

/// <summary>Swings when a finger comes over it.</summary>
public sealed class BubbleButton(Icon icon, SKColor colour, Action onClick, float radius = 46) : Generics.BubbleButton(icon, colour, onClick, radius);

/// <summary>The way out of the workshop. It swells while a finger is over it.</summary>
public sealed class QuitButton : RoundButton, IHoverable
{
    const float Growth = 0.1f;

    public readonly AudioClip moveOver = Sounds.Effect("pop"), click = Sounds.Effect("tap");

    Vector2 mySize;

    /// <param name="leave">Asks first when there is something on the card.</param>
    public QuitButton(Action leave) : base(Icon.Home, Lake, leave, radius: 44) => (Key, Sound) = (Key.Escape, click);

    void IHoverable.OnEnter(Pointer pointer)
    {
        moveOver.Play(0.4f);
        Object.Scale = mySize + new Vector2(Growth);
    }

    void IHoverable.OnLeave(Pointer pointer) => Object.Scale = mySize;

    protected override void OnCreated() => mySize = Object.Scale;
}
