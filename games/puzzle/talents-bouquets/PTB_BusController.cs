namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Buses come and go. From each somebody steps out, tells a wish, and later leaves with flowers.</summary>
sealed class PTB_BusController(PTB_GameController game) : FoundSingleton<PTB_BusController>
{
    const float OffScreen = 1400, DriveSeconds = 2.2f, LastWait = 1.5f, CarriedSize = 0.5f;

    static readonly Vector2 door = new(196, -130), stop = new(150, -288), carried = new(106, 70);

    readonly AudioClip splash = Sounds.Effect("splash"), bell = Sounds.Effect("bell"), cheer = Sounds.Effect("cheer");
    readonly Template spray = Bursts.Water(1.6f);

    int m_index;

    public required Person m_kiro { get; init; }

    /// <summary>Lies behind whoever tells a wish.</summary>
    public required SceneObject m_blackLayer { get; init; }

    public required SceneObject[] m_busObj { get; init; }

    public required Person[] m_personObj { get; init; }

    /// <summary>The cloud with the bouquet somebody dreams of.</summary>
    public required SceneObject Dream { get; init; }

    public required SpokenSign Sign { get; init; }

    /// <summary>Leads to the flowers.</summary>
    public required SceneObject WayToFlowers { get; init; }

    public int Index => m_index;

    SceneObject Bus => m_busObj[m_index];

    Person Passenger => m_personObj[m_index];

    public void GetTheBus()
    {
        m_index = game.GetBusIndex();
        if (m_index < PTB_GameController.Buses && game.CheckBus(m_index) && !game.HasFinishedLevel())
        {
            game.IncreaseBusIndex();                                  // who was left without a bouquet is passed over, and the next one has the next card
            m_index = game.GetBusIndex();
        }
        if (m_index >= PTB_GameController.Buses)
        {
            Object.Later(LastWait, () => Scenes.Load("NightTime"));
            return;
        }
        Bus.Active = true;
        game.AddBus(m_index);
        if (!game.HasFinishedLevel()) Run(Arrive());
    }

    /// <summary>Steps out or in again; with a bouquet that waits, somebody stands there and holds it.</summary>
    public void ShowPerson()
    {
        Passenger.Active = !Passenger.Active;
        if (!game.HasFinishedLevel()) return;
        game.SetNotFinished();
        Passenger.Position = stop;
        Passenger.Add(new Bouquet(game.Given[^1], at: (carried.X, carried.Y), CarriedSize));
    }

    /// <summary>The wish; when nobody is there any more, the next bus.</summary>
    public void ShowTexts()
    {
        if (!Passenger.Active)
        {
            game.IncreaseBusIndex();
            GetTheBus();
            return;
        }
        m_blackLayer.Active = Dream.Active = WayToFlowers.Active = true;
        Sign.Show(Texts.Get($"wish.{m_index}"));
        Passenger.View.TalksWhile = () => Sign.IsSpeaking;
    }

    protected override void OnFirstFrame()
    {
        GetTheBus();
        if (!game.HasFinishedLevel()) return;
        ShowPerson();
        Run(Thank());
    }

    IEnumerator<Wait> Arrive()
    {
        game.Wish();
        var wish = new Bouquet(game.GetFlowerCode(), at: (0, -24), scale: 0.72f);
        Dream.Add(wish);
        Bus.X = OffScreen;
        bell.Play(0.5f);
        Splash(0.7f);
        yield return Bus.MoveTo(new Vector2(0, Bus.Y), DriveSeconds, Ease.OutQuad);
        Passenger.Position = door;
        ShowPerson();
        yield return Passenger.View.WalkTo(stop);
        ShowTexts();
    }

    IEnumerator<Wait> Thank()
    {
        m_kiro.View.Do(Gesture.Cheer);
        cheer.Play(0.5f);
        Sign.Show(Texts.Get($"thanks.{m_index}"));
        Passenger.View.TalksWhile = () => Sign.IsSpeaking;
        yield return Wait.Seconds(2.4f);
        yield return Wait.Until(() => !Sign.IsSpeaking);
        yield return Passenger.View.WalkTo(door);
        ShowPerson();
        m_kiro.View.Do(Gesture.Wave);
        Splash(0.5f);
        yield return Bus.MoveTo(new Vector2(-OffScreen, Bus.Y), DriveSeconds, Ease.InQuad);
        Bus.Active = false;
        m_kiro.View.Do(Gesture.Idle);
        ShowTexts();
    }

    /// <summary>It drives through the puddle in which it is mirrored.</summary>
    void Splash(float after) => Object.Later(after, () =>
    {
        splash.Play(0.7f);
        foreach (float x in new[] { -320f, 60f, 400f }) spray.Copy(at: new Vector2(x, Street.Road - 30));
    });
}
