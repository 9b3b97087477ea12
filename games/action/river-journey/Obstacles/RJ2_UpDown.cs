using System.Collections.Immutable;

namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Four logs bar the way. They go up one after the other, as the flowers on them count; a wrong one brings all down again.</summary>
public sealed class RJ2_UpDown : Component
{
    const float Seconds = 1, Trembles = 0.3f;

    static readonly Vector2 OnFlowers = new(0, 100);

    /// <summary>The places of the logs, from 0 on, in the order in which they go up.</summary>
    public static readonly ImmutableArray<int> Order = [3, 1, 0, 2];

    readonly AudioClip wrong = Sounds.Effect("boing"), solved = Sounds.Effect("right");

    /// <summary>Tapped while another one moved: a quick child needn't wait for each.</summary>
    readonly Queue<int> tapped = [];

    int raised;

    public required SceneObject[] logs;

    /// <summary>Frames on the board above what comes next.</summary>
    public required SceneObject sign;

    /// <summary>Stops Mary until all logs are up.</summary>
    public required RJ2_ObjectsID validator;

    /// <summary>The heights of a log that is down, and up.</summary>
    public float min, max;

    public AudioClip? noise;

    public bool canClick { get; private set; } = true;

    /// <summary>A wrong one has brought all down: now a hand may show the right ones.</summary>
    public bool HasFallen { get; private set; }

    /// <summary>The log that is right now, for a fair player.</summary>
    public SceneObject? Next => canClick && raised < Order.Length ? logs[Order[raised]] : null;

    public static float PlaceOnBoard(int turn) => (turn - (Order.Length - 1) / 2f) * Pictures.BoardStep;

    protected override void OnCreated()
    {
        foreach (SceneObject log in logs) log.Add(new Press(() => Raise(Array.IndexOf(logs, log))));
    }

    void Raise(int log)
    {
        if (!RJ2_GameManager.Instance.GetGameState()) return;
        if (!canClick) tapped.Enqueue(log);
        else if (!Order.Take(raised).Contains(log)) Move(log);
    }

    void Move(int log)
    {
        canClick = false;
        noise.Play();
        if (Order[raised] == log)
        {
            Rise(log, Seconds).Then(() => Keep(log));
            return;
        }
        logs[log].Mark(isRight: false, OnFlowers, Seconds);            // it trembles, goes up all the same, and comes down again
        Rise(log, Seconds - Trembles).After(Trembles).Then(Fall);
    }

    Tween Rise(int log, float seconds) => logs[log].SlideTo(new Vector2(logs[log].X, max), seconds, Ease.InOutSine);

    void Keep(int log)
    {
        raised++;
        ShowSigns();
        Bursts.Stars().Copy(at: logs[log].WorldPosition + new Vector2(0, 100));
        if (raised == logs.Length) rigth();
        TakeTaps();
    }

    void TakeTaps()
    {
        canClick = true;
        while (canClick && tapped.TryDequeue(out int log)) Raise(log);
    }

    /// <summary>The way is free.</summary>
    void rigth()
    {
        solved.Play();
        validator.solved = true;
        RJ2_ObstacleController.instance.setMoving(true);
    }

    void Fall()
    {
        raised = 0;
        HasFallen = true;
        tapped.Clear();
        RJ2_GameManager.HasErred = true;
        wrong.Play();
        ShowSigns();
        foreach (SceneObject log in logs) log.SlideTo(new Vector2(log.X, min), Seconds, Ease.OutBounce);
        Object.Later(Seconds, TakeTaps);
    }

    /// <summary>An arrow up on those that wait, a tick on those that are up; and on the board what is next.</summary>
    void ShowSigns()
    {
        sign.Active = raised < logs.Length;
        sign.X = PlaceOnBoard(raised);
        for (int i = 0; i < logs.Length; i++)
        {
            bool isUp = Order.Take(raised).Contains(i);
            logs[i].Child("Up")!.Active = !isUp;
            logs[i].Child("Down")!.Active = isUp;
        }
    }
}
