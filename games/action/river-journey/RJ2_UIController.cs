namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Explanation, clock, and the one end of the journey.</summary>
public sealed class RJ2_UIController : TimedHud
{
    const int Bonus = 15;

    readonly FirstOnly end = new();

    public required SceneObject tutorial, gameplay, defeatBox, victoryBox;
    public required Label timer;
    public required StarFlight stars;

    /// <summary>Played when the time is up; in the city; for a clock that was found.</summary>
    public AudioClip? time, arrived, bell;

    public RJ2_UIController() => (min, sec) = (1, 30);

    public static RJ2_UIController Instance => Running<RJ2_UIController>();

    protected override Label ClockLabel => timer;

    protected override bool ClockWaits => Led.HasLost;

    public void CloseTutorial()
    {
        tutorial.Active = false;
        gameplay.Active = true;
        Manager.SetGameState(true);
        RJ2_ObstacleController.instance.Begin();
    }

    /// <summary>For a clock that lay on the way.</summary>
    public void TakeTime(Vector2 place)
    {
        bell.Play();
        stars.From(place);
        addTime();
    }

    public void addTime() => Gain(Bonus);

    public void defeat() => End(defeatBox, time);

    public void victory() => End(victoryBox, arrived);

    public void goVictory() => Manager.GoToVictory();

    protected override void OnTimeUp() => defeat();

    void End(SceneObject box, AudioClip? sound)
    {
        if (!end.Take()) return;
        Manager.SetGameState(false);
        RJ2_ObstacleController.instance.setMoving(false);
        sound.Play();
        Object.Later(0.6f, () => box.Active = true);
    }
}
