namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Goes to the box with the wanted letter, takes it to the bridge, and keeps away from red ones.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Near = 25, Danger = 150;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || !RJ_GameManager.instance.isPlaying)
        {
            hand.Keep();
            return;
        }
        RJ_Kiro kiro = hand.Find<RJ_Kiro>();
        float way = Goal(kiro) - kiro.Object.X;
        if (MathF.Abs(way) < Near || Boxes().Any(box => box.letter is null && IsOnTheWay(box.Object.X - kiro.Object.X, way))) hand.Keep();
        else hand.Keep(way < 0 ? Key.Left : Key.Right);
    }

    static float Goal(RJ_Kiro kiro)
    {
        if (kiro.carrying || RJ_GameManager.instance.idLevel > 1) return float.MaxValue;
        string wanted = RJ_UIController.instance.getNextLetter();
        return Boxes().Where(box => box.letter == wanted).Select(box => box.Object.X).DefaultIfEmpty(kiro.Object.X).First();
    }

    static bool IsOnTheWay(float box, float way) => MathF.Abs(box) < Danger && MathF.Sign(box) == MathF.Sign(way);

    static IEnumerable<RJ_Box> Boxes() => Scenes.FindAll<RJ_Box>().Where(box => box.Object.Parent?.Name == "Boxes");
}
