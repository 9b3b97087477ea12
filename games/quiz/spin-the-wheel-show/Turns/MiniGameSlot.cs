namespace Kelmo.Games.GiraGira;

/// <summary>The number of a turn; it stands at the end of its name.</summary>
public enum MiniGame { One = 1, Two, Three, Four, Five, Six }

/// <summary>A field of the wheel. Its lamps burn while the arrow is over it; once played it is grey for good.</summary>
public sealed class MiniGameSlot : Component, IContactListener
{
    public const string arrowTag = "Arrow";

    const float Pale = 0.3f;

    readonly AudioClip m_selectionSound = Sounds.Effect("tick");
    bool m_cantBeSelected;

    public required List<SceneObject> lights;

    /// <summary>Where it is on the wheel, clockwise from the top. Never 0: the arrow passes that place between 360 and 1.</summary>
    public required float Angle;

    public required MiniGame MiniGame;

    /// <summary>What is done in its turn: as a picture, as an example, and the turn itself, which gets a name.</summary>
    public required Picture Sign;
    public required Func<SceneObject> Example;
    public required Func<string, SceneObject> Turn;

    /// <summary>The arrow is over it now.</summary>
    public bool IsSelected { get; private set; }

    public void TurnLights(bool on)
    {
        foreach (SceneObject light in lights) light.Active = on;
    }

    public void DisableSelection()
    {
        m_cantBeSelected = true;
        IsSelected = false;
        TurnLights(false);
        foreach (SceneObject part in Object.Children)
            if (part.Name == "Turned") part.Get<Image>().Picture = Pictures.Played;
            else part.Alpha = Pale;
    }

    public void OnContactBegin(Collider other)
    {
        if (IsArrow(other)) m_selectionSound.Play();
    }

    public void OnContactStay(Collider other) => Follow(other, isOver: true);

    public void OnContactEnd(Collider other) => Follow(other, isOver: false);

    protected override void OnCreated() => TurnLights(false);

    void Follow(Collider other, bool isOver)
    {
        if (!IsArrow(other) || IsSelected == isOver) return;
        IsSelected = isOver;
        TurnLights(isOver);
    }

    bool IsArrow(Collider other) => !m_cantBeSelected && other.Object.Tag == arrowTag;
}
