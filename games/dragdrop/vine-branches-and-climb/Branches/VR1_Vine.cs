namespace Kelmo.Games.Videira1.Game1;

/// <summary>One stretch of the vine: places, the branches that belong there, and who gets the grapes.</summary>
sealed record VR1_Vine(float Height, IReadOnlyList<SceneObject> Slots, HungryFriend Friend)
{
    const float FadeSeconds = 1;

    public List<VR1_Branch> Branches { get; } = [];

    public IEnumerable<VR1_Branch> Loose => Branches.Where(branch => !branch.IsSolved);

    /// <summary>Its branches can be moved.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>They can be taken as soon as they are wholly seen.</summary>
    public void Activate()
    {
        foreach (SceneObject branch in Branches.Select(branch => branch.Object))
        {
            branch.Active = true;
            branch.Alpha = 0;
            branch.FadeTo(1, FadeSeconds);
        }
        Friend.Later(FadeSeconds, () => IsPlaying = true);
    }

    /// <returns>How many were still loose.</returns>
    public int DecayRemainingBranches()
    {
        VR1_Branch[] loose = [.. Loose];
        foreach (VR1_Branch branch in loose) branch.Decay();
        return loose.Length;
    }
}
