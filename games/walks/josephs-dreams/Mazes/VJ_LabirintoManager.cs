namespace Kelmo.Games.SonhosDeJose1;

/// <summary>A maze: the child chooses where Joseph begins, and goes with him to one of the ends.</summary>
public sealed class VJ_LabirintoManager(VJ_GameManager game, VJ_ControllerManager steering) : Component
{
    /// <summary>Half the height of what is seen around Joseph, in places.</summary>
    public const float Near = 3.3f;

    public required IReadOnlyList<VJ_LabirintoButton> allButtons;

    /// <summary>Makes the hero where the path of that number begins.</summary>
    public required Func<int, SceneObject> kiroPersonagem;

    public required FollowCamera view;

    /// <summary>What may be seen.</summary>
    public required Area sky;

    /// <summary>In the middle, and half the height from which the whole maze is seen.</summary>
    public required SceneObject middle;

    public required float whole;

    /// <summary>The level's music.</summary>
    public required AudioClip playSound;

    /// <summary>While one walks.</summary>
    public SceneObject? currentKiro;

    /// <summary>A second start does nothing: he is on his way.</summary>
    public void ChoosePath(int myNumber)
    {
        if (currentKiro.Alive() || !game.shouldStartTimer) return;
        Object.Add(currentKiro = kiroPersonagem(myNumber));
        steering.currentPlayer = currentKiro.Get<VJ_PlayerMovement>();
        foreach (VJ_LabirintoButton button in allButtons) button.Object.Active = false;
        (view.Target, view.HalfHeight) = (currentKiro, Near);
    }

    public void RestartButtons()
    {
        foreach (VJ_LabirintoButton button in allButtons) button.Object.Active = true;
        ShowAll();
    }

    public void RemoveHero()
    {
        if (!currentKiro.Alive()) return;
        currentKiro.Destroy();
        currentKiro = null;
        steering.currentPlayer = null;
    }

    protected override void OnEnabled()
    {
        game.currentLabirintoManager = this;
        AudioController.Instance.Play(playSound, AudioController.SoundType.Music);
        view.Limits = sky;
        ShowAll();
        view.Jump();
    }

    protected override void OnDisabled()
    {
        if (game.currentLabirintoManager == this) game.currentLabirintoManager = null;
    }

    void ShowAll() => (view.Target, view.HalfHeight) = (middle, whole);
}

/// <summary>Where a stripe begins.</summary>
public sealed class VJ_LabirintoButton(int myNumber, AudioClip choosePathSound) : Component
{
    public VJ_LabirintoManager? myLabirintoManager;

    /// <summary>From 1 on.</summary>
    public int Number => myNumber;

    protected override void OnCreated() => Object.Add(new Tap(() =>
    {
        choosePathSound.Play();
        myLabirintoManager!.ChoosePath(myNumber);
    }));
}
