namespace Kelmo.Games.DoisFundamentos;

/// <summary>A numbered place in the house.</summary>
public sealed class DF1_ParentInfo(int own) : Component
{
    public int number => own;

    public bool empty => !Object.Get<DropPlace>().IsFull;
}
