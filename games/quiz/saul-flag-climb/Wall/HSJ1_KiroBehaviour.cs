namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Climbs the vine for a flag, comes down with it and runs to its place. Each push gives him his way until the next one.</summary>
sealed class HSJ1_KiroBehaviour : Component, IContactListener
{
    /// <summary>A flag takes him four to seven seconds.</summary>
    const float Mass = 0.95f;

    static readonly Vector2 home = new(Wall.VineX, Wall.Ground);

    readonly AudioClip taken = Sounds.Effect("pick-up"), planted = Sounds.Effect("fits"), cheer = Sounds.Effect("cheer"), step = Sounds.Effect("step"), leaves = Sounds.Effect("land");
    readonly FigureView look = new(Cast.Kiro) { Also = [Gesture.Climb, Gesture.Run, Gesture.Cheer, Gesture.Oops], FacesLeft = true };
    readonly SceneObject flag = new("Flag", at: (0, -52)) { new Image() };
    Body body = null!;
    bool goingDown;

    /// <summary>Has trigger colliders at the upper end of the vine and at its foot.</summary>
    public required SceneObject top, bottom;

    public required Func<HSJ1_GameManager> Game { get; init; }

    HSJ1_GameManager myGameManager => Game();

    public bool IsClimbing { get; private set; }

    public bool IsRunning { get; private set; }

    /// <summary>Goes through everything and feels no weight.</summary>
    public SceneObject Kiro() => new("Kiro", order: 2)
    {
        new CircleCollider(0.2f) { IsSolid = false }, new Body { GravityScale = 0, Mass = Mass, Upright = true },
        new SceneObject("Look", scale: 1.2f * Wall.Pixel) { look }, this,
    };

    public void StartMovement()
    {
        IsClimbing = true;
        look.Do(Gesture.Climb);
        Push(0, 100);
    }

    public void ReturnToOriginalPosition()
    {
        Object.Position = home;
        look.FacesLeft = true;
        look.Do(Gesture.Idle);
    }

    /// <summary>A wrong card startles him.</summary>
    public void Startle() => look.Do(Gesture.Oops);

    public void OnContactBegin(Collider other)
    {
        if (other.Object == top && IsClimbing && !goingDown) TakeFlag();
        else if (other.Object == bottom && goingDown) RunOff();
        else if (IsRunning && other.Object == myGameManager.FlagHolder) Plant();
    }

    protected override void OnCreated()
    {
        body = Get<Body>();
        look.RightHand.Add(flag);
        flag.Active = false;
        Object.Add(new SoundWhile(leaves, () => IsClimbing) { Volume = 0.5f });
        Object.Add(new SoundWhile(step, () => IsRunning) { Volume = 0.3f });
        ReturnToOriginalPosition();
    }

    void TakeFlag()
    {
        Push(0, -200);
        goingDown = true;
        flag.Get<Image>().Picture = myGameManager.RemoveCurrentFlagFromTop();
        flag.Scale = new(-1, 1);                                      // seen from behind, it blows over his shoulder
        flag.Active = true;
        taken.Play(0.5f);
    }

    void RunOff()
    {
        (goingDown, IsClimbing, IsRunning) = (false, false, true);
        Push(-100, 100);
        Object.Y = home.Y;
        flag.Scale = new(1, 1);
        look.Do(Gesture.Run);
    }

    void Plant()
    {
        IsRunning = false;
        Push(100, 0);
        flag.Active = false;
        look.Do(Gesture.Cheer);
        planted.Play(0.5f);
        cheer.Play(0.5f);
        myGameManager.PlantFlag();
    }

    /// <summary>It lasts one physics step.</summary>
    void Push(float x, float y) => body.Push(new Vector2(x, y) * Clock.PhysicsSeconds);
}
