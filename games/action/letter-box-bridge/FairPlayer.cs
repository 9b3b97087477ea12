namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Waits in the middle of the bank, goes to the box with the wanted letter, takes it to the bridge, and keeps away from red ones.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Near = 25, Danger = 150;

    readonly Dictionary<RJ_Box, double> seen = [];

    /// <summary>Seconds until a letter that has come into sight is read.</summary>
    public float Thinks { get; init; } = 0.3f;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || !RJ_GameManager.instance.isPlaying)
        {
            hand.Keep();
            return;
        }
        RJ_Kiro kiro = hand.Find<RJ_Kiro>();
        RJ_Box[] boxes = [.. Scenes.FindAll<RJ_Box>().Where(box => box.Object.Parent?.Name == "Boxes")];
        float way = Goal(kiro, boxes) - kiro.Object.X;
        bool isBarred = boxes.Any(box => box.letter is null && MathF.Abs(box.Object.X - kiro.Object.X) < Danger && (box.Object.X > kiro.Object.X) == way > 0);
        if (MathF.Abs(way) < Near || isBarred) hand.Keep();
        else hand.Keep(way < 0 ? Key.Left : Key.Right);
    }

    float Goal(RJ_Kiro kiro, RJ_Box[] boxes)
    {
        foreach (RJ_Box box in boxes) seen.TryAdd(box, Time.Now + Thinks);
        if (kiro.carrying || RJ_GameManager.instance.idLevel > 1) return float.MaxValue;
        string wanted = RJ_UIController.instance.getNextLetter();
        var (from, to) = RJ_UIController.instance.Valley.Drops(RJ_GameManager.instance.idLevel);
        return boxes.FirstOrDefault(box => box.letter == wanted && Time.Now > seen[box])?.Object.X ?? (from + to) / 2;
    }
}
