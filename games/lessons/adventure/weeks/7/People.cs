namespace Brotevo;

// Those on the road from Jerusalem to Jericho.

public sealed class ThiefClassSevenBehaviour : TwiceAskingNpc;

public sealed class PriestClassSevenBehaviour : TwiceAskingNpc;

public sealed class LeviataClassSevenBehaviour : TwiceAskingNpc;

/// <summary>The robber who is sorry.</summary>
public sealed class ThiefGoodClassSevenBehaviour : TwiceAskingNpc;

/// <summary>Lets the man whom he has helped tell and ask.</summary>
public sealed class SamaritanoClassSevenBehaviour : TwiceAskingNpc
{
    public required Picture HurtMan { get; init; }

    protected override Picture Teller => HurtMan;
}
